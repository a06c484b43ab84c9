import { TavoAttention } from '../../agenda/attention/attention';
import { TavoLog } from '../../cloud/telemetry/log';
import { dialogOf } from '../../kit/dialog';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { say, TavoI18n } from '../../language';
import { app } from '../../modules/app';
import { TavoInstall } from '../../offline/install';
import { enableReminder, pushOfferChoice, rememberPushOffer } from './reminder';

const needsInstalling = (): boolean => TavoInstall.appleMobile() && !TavoInstall.standalone();

const content = (): Markup => html`
  <div class="dialog-body">
    ${TavoIcons.tile('bell', 'gold', { className: 'is-large' })}
    <div class="stack is-tight">
      <p class="kicker">${say('EEN KLEIN GEHEUGENSTEUNTJE', 'A SMALL REMINDER')}</p>
      <h2 id="push-offer-title" tabindex="-1">${say('Een herinnering voor je meetmoment?', 'A reminder to weigh in?')}</h2>
    </div>
    <p>${say('Wil je een pushmelding ontvangen als je een week geen gewicht hebt ingevuld?', 'Would you like a push notification when you haven’t entered a weight for a week?')}</p>
    <p class="small muted">${say('Dan krijg je hooguit één herinnering per week zolang een meting ontbreekt. In de melding staat geen gewicht. Je kunt dit later aanpassen bij Instellingen.', 'You will get at most one reminder a week while a measurement is missing. It never shows your weight. You can change this later in Settings.')}</p>
    ${
      needsInstalling() &&
      html`<div class="notice">${TavoIcons.icon('info')}<div class="stack is-tight">
        <p>${say('Op iPhone werken pushmeldingen vanuit de app op je beginscherm.', 'On iPhone, push notifications work from the app on your home screen.')}</p>
        <button type="button" class="button is-small" name="help">${say('Bekijk installatiehulp →', 'See installation help →')}</button>
      </div></div>`
    }
    <p class="notice is-danger" role="alert" hidden></p>
  </div>
  <div class="dialog-foot">
    <button type="button" class="button" data-dialog-leave>${say('Niet nu', 'Not now')}</button>
    <button type="button" class="button is-primary" name="accept">${
      dialog.isBusy
        ? say('Meldingen aanzetten…', 'Turning on notifications…')
        : say('Ja, zet aan', 'Yes, turn on')
    }</button>
  </div>`;

async function accept(): Promise<void> {
  const accepted = dialog.during(enableReminder, (error) => {
    TavoLog.error('push', error, { kind: 'push', what: 'offer' });
    return TavoI18n.t((error as Error).message);
  });
  dialog.draw();
  if (await accepted) {
    dialog.close();
    app.remind();
  } else dialog.draw();
}

const dialog = dialogOf({
  id: 'push-offer',
  translate: false,
  leave() {
    rememberPushOffer('later');
    dialog.close();
    TavoAttention.refresh();
  },
  draw: (element) => redraw(element, content()),
  made(element) {
    element.addEventListener('click', ({ target }) => {
      const name = target instanceof Element && target.closest('button')?.name;
      if (name === 'accept') void accept();
      if (name === 'help') {
        dialog.close();
        TavoInstall.showHelp();
      }
    });
  },
});

/** Offers the weekly reminder in a browser, until it is answered on this device. */
export const pushOffer = {
  pending: () => pushOfferChoice() === undefined,
  open: (): void => void dialog.open(),
  decline: () => rememberPushOffer('later'),
};
