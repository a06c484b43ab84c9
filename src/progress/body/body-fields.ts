/*
 * Builds the form fields for body measurements, reads them back and describes a measurement in one
 * line. Building and reading meet in the field names, which both derive from the same ids, so they
 * have to change together. Reading checks only how the text is written and leaves out what is
 * empty; the ranges belong to the core rules, which also supply the points, their names and
 * instructions.
 */
import './body-fields.css';
import { html, type Markup } from '../../kit/markup';
import { numberField, readNumber } from '../../kit/numbers';
import { say } from '../../language';
import type { Logbook } from '../../logbook/types';
import { amount } from '../charts/amount';
import { type BodyMeasurement, type Measure, type Moment, TavoBodyCore } from './body-core';

const { points, fat } = TavoBodyCore;

/** What the body fields of a form hold; an empty height is null. */
interface BodyEntry extends Pick<BodyMeasurement, 'values' | 'fat'> {
  /**
   * In whole centimetres. The store takes null as a request to remove the height.
   */
  height: number | null;
}

interface Help {
  title: string;
  text: string;
}

/**
 * The name ties the parts together: the label finds the input by its id, the input its
 * explanation, and reading the form looks for the name with "body-" before it.
 */
const field = (
  name: string,
  label: string,
  unit: string,
  value: number | null | undefined,
  { title, text }: Help,
): Markup => html`
  <div class="field">
    <label for="body-input-${name}">${label} (${unit})</label>
    ${numberField({ id: `body-input-${name}`, name: `body-${name}`, value, more: html`placeholder="—" aria-describedby="body-help-${name}"` })}
    <details class="body-help" data-fold="${name}"><summary>${title}</summary><p class="small" id="body-help-${name}">${text}</p></details>
  </div>`;

const nameOf = ({ nl, en }: Measure): string => say(nl, en);

/**
 * The fields for circumferences, body fat and height, folded unless they are asked for. The plan may
 * know half a centimetre, which the field for the height would refuse.
 */
export function bodyFields(
  state: Logbook,
  moment: Pick<Moment, 'values' | 'fat'> | null | undefined,
  open: boolean,
): Markup {
  const how = say('Zo meet je', 'How to measure');
  // May come from the training profile when no own height was entered. Null passes through the
  // rounding below untouched and leaves the field without a value.
  const height = TavoBodyCore.height(state);
  return html`
    <details class="fold body-fields" id="body-fields" translate="no"${open && html` open`}>
      <summary>${say('OMTREKKEN EN VETPERCENTAGE', 'CIRCUMFERENCES AND BODY FAT')}</summary>
      <p class="muted">${say('Optioneel. Vul alleen in wat je wilt volgen; één keer per maand is genoeg.', 'Optional. Enter only what you want to track; once a month is enough.')}</p>
      <div class="fields">
        ${points.map((point) =>
          field(point.id, nameOf(point), 'cm', moment?.values[point.id], {
            title: how,
            text: say(...point.instruction),
          }),
        )}
        ${field('fat', nameOf(fat), '%', moment?.fat, {
          title: say('Wanneer invullen', 'When to enter this'),
          text: say(...fat.instruction),
        })}
        ${field('height', say('Lengte', 'Height'), 'cm', height && Math.round(height), {
          title: say('Waarvoor', 'What it is for'),
          text: say(
            'Eenmalig invullen. Het 3D-model krijgt hiermee jouw lengte en verhoudingen; de omtrekken worden ermee vergeleken.',
            'Enter once. The 3D model takes your height and proportions from it and your circumferences are compared with it.',
          ),
        })}
      </div>
    </details>`;
}

/**
 * Expects the field to be in the form; spaces around the text do not count.
 */
const typed = (form: HTMLFormElement, name: string): string =>
  (form.elements.namedItem(`body-${name}`) as HTMLInputElement).value.trim();

/** Reads the fields, or throws what is wrong with one. Their ranges are checked when stored. */
export function readBody(form: HTMLFormElement): BodyEntry {
  const values: BodyEntry['values'] = {};
  for (const point of points) {
    const text = typed(form, point.id);
    // An empty field leaves its point out of the values, which differs from entering zero.
    if (!text) continue;
    // Whole numbers or one or two decimals, after a comma or a point: 95,25 passes, while 95,255
    // and 9x do not. The test goes before the conversion, so that has a well-formed number to
    // read.
    if (!/^\d+([.,]\d{1,2})?$/.test(text))
      throw new Error(
        `${say('Vul een geldige omtrek in bij', 'Enter a valid circumference for')} ${nameOf(point)}.`,
      );
    values[point.id] = readNumber(text)!;
  }
  const fatText = typed(form, 'fat');
  // One decimal at most here, and a separator needs a digit after it: 20,5 passes and "20," does
  // not.
  if (fatText && !/^\d+([.,]\d)?$/.test(fatText))
    throw new Error(say('Vul een geldig vetpercentage in.', 'Enter a valid body-fat percentage.'));
  const heightText = typed(form, 'height');
  // Two or three digits without a separator, so a height in metres such as 1.80 is refused instead
  // of being taken for centimetres.
  if (heightText && !/^\d{2,3}$/.test(heightText))
    throw new Error(
      say('Vul je lengte in hele centimeters in.', 'Enter your height in whole centimetres.'),
    );
  // An empty fat text spreads to nothing, so the key is absent and not undefined.
  return {
    values,
    ...(fatText && { fat: readNumber(fatText)! }),
    height: heightText ? Number(heightText) : null,
  };
}

/** What was measured of the body at one moment, in one line; empty when that is nothing. */
export function describeBody({ values, fat: percentage }: Pick<Moment, 'values' | 'fat'>): string {
  // Follows the order of the points, not that in which the values were stored, and skips what was
  // not measured.
  const measured = points.flatMap((point) => {
    const value = values[point.id];
    return value === undefined ? [] : [`${nameOf(point)} ${amount(value)} cm`];
  });
  if (percentage !== undefined) measured.push(`${nameOf(fat)} ${amount(percentage)}%`);
  return measured.join(' · ');
}
