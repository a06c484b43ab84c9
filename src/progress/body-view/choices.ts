/*
 * Holds the choices about the 3D view: whether it is on, which model it draws and whether the
 * invitation to it stays away. Changes go through keep, which alters the record inside a commit of
 * the logbook. What is drawn comes from TavoBodyCore.model, which is given the whole logbook.
 */
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import type { Logbook } from '../../logbook/types';
import { app } from '../../modules/app';
import { type BodyProgress, TavoBodyCore } from '../body/body-core';

type Model = NonNullable<BodyProgress['model']>;

/** The model to draw, or nothing while the 3D view is off. */
export const shownModel = (logbook: Logbook): Model | undefined =>
  (logbook.bodyProgress?.enabled && TavoBodyCore.model(logbook)) || undefined;

/**
 * The record is made at the first change, inside the commit, so the callbacks can count on having
 * one. They alter it in place.
 */
const keep = (change: (record: BodyProgress) => void): boolean =>
  app.commit((next) => {
    next.bodyProgress ??= TavoBodyCore.fresh(next);
    change(next.bodyProgress);
  });

export const hide3D = (): boolean =>
  keep((record) => {
    record.enabled = false;
    record.offerHidden = true;
  });

/** Without a known model the invitation returns, which asks for it. */
export const show3D = (): boolean =>
  keep((record) => {
    // Asks the logbook for a model, since the record's own may be null. Turning the view on
    // without any would leave nothing to draw.
    record.enabled = TavoBodyCore.model(app.logbook()) !== null;
    record.offerHidden = false;
  });

export const hideOffer = (): boolean =>
  keep((record) => {
    record.offerHidden = true;
  });

const modelIn = (value: unknown): Model | undefined =>
  value === 'female' || value === 'male' ? value : undefined;

/** Turns the 3D view on with the model that was chosen. */
export function accept3D(form: HTMLFormElement): void {
  const model = modelIn(new FormData(form).get('model'));
  if (!model) return;
  keep((record) => {
    // All three go into one commit, so the view isn't switched on without its model.
    Object.assign(record, { enabled: true, model, offerHidden: false });
  });
}

export function chooseModel(_: string, field: HTMLElement): void {
  const model = modelIn((field as HTMLSelectElement).value);
  if (!model) return;
  keep((record) => {
    record.model = model;
  });
}

/** The switch only exists while the 3D view is on. */
export function switchOff(_: string, field: HTMLElement): void {
  const control = field as HTMLInputElement;
  if (control.checked) return;
  try {
    keep((record) => {
      // Unlike hide3D this leaves offerHidden as it was.
      record.enabled = false;
    });
  } catch (error) {
    // The browser has already moved the switch by now. When saving fails it is put back to what is
    // still stored, and the error goes on to the caller.
    control.checked = true;
    throw error;
  }
}

/** `more` tells a field that is saved at once from one in a form. */
export function modelField(id: string, logbook: Logbook, more?: Markup): Markup {
  // Without a known model the disabled placeholder is selected. As the field is required, a form
  // can't be sent by the browser until a real model is picked.
  const chosen = TavoBodyCore.model(logbook);
  const option = (value: Model, name: string) =>
    html`<option value="${value}"${value === chosen && html` selected`}>${name}</option>`;
  return html`
    <div class="field">
      <label for="${id}">${say('Lichaamsmodel', 'Body model')}</label>
      <select id="${id}" name="model" required ${more}>
        <option value="" disabled${!chosen && html` selected`}>${say('Kies je model', 'Choose your model')}</option>
        ${option('female', say('Vrouw', 'Woman'))}${option('male', 'Man')}
      </select>
    </div>`;
}

export const enableButton = (): Markup =>
  html`<button type="submit" class="button is-primary">${say('3D-weergave aanzetten', 'Turn on the 3D view')}</button>`;

export const switch3D = (text: string): Markup => html`
  <label class="switch"><input type="checkbox" role="switch" checked data-body-switch data-at-once><span><strong>${say('3D-weergave', '3D view')}</strong><br><small class="muted">${text}</small></span></label>`;
