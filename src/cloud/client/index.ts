import type { ConsentReceipt } from '../consent/privacy-core';
import type { UsageEvent } from '../telemetry/metrics-core';
import { beginInvitation, cancelInvitation, finishInvitation, invitationPending } from './links';
import { procedure, read, revision, write } from './logbook';
import { configured } from './request';
import { forget, login, logout, resendConfirmation, restore, user } from './session';
import {
  cancelTimerPush,
  endPush,
  ensurePushSubscription,
  finishPush,
  removeSubscription,
  saveSubscription,
  scheduleTimerPush,
  settlePush,
} from './subscription';
import type { CloudClient } from './types';

export type * from './types';

/** Agreed with the database; the word that the user types is checked by the dialog. */
const CONFIRM_DELETION = 'DELETE_MY_ACCOUNT';
const EVENTS_PER_CALL = 50;

async function recordOpen(visitId: string): Promise<void> {
  await procedure('record_morsk_open', { p_event_id: visitId }, { keepalive: true });
}

async function trackEvents(events: readonly UsageEvent[]): Promise<unknown> {
  if (!Array.isArray(events) || events.length === 0) return 0;
  // Most of them leave when the page does.
  return procedure(
    'morsk_track_events',
    { p_events: events.slice(0, EVENTS_PER_CALL) },
    { keepalive: true },
  );
}

const metricsConsent = () => procedure('morsk_metrics_consent', {});
const setMetricsConsent = (granted: boolean) =>
  procedure('morsk_set_metrics_consent', { p_granted: granted });

const privacy = () => procedure('morsk_privacy_status', {});
const setPrivacy = (granted: boolean, version: ConsentReceipt['version']) =>
  procedure('morsk_set_privacy', { p_granted: granted, p_version: version });
const exportPrivacy = () => procedure('morsk_export_privacy', {});

async function deleteAccount(): Promise<void> {
  await procedure('morsk_delete_account', { p_confirmation: CONFIRM_DELETION });
  // There is nobody left to sign out.
  forget();
}

const checkAdmin = async (): Promise<boolean> => (await procedure('morsk_is_admin')) === true;

/** The last account asked about; a failed question is forgotten, so the next asks again. */
let admin: { owner: string; answer: Promise<boolean> } | undefined;

async function isAdmin(): Promise<boolean> {
  const owner = user()?.id;
  if (!owner) return false;
  if (admin?.owner !== owner) {
    const asked = {
      owner,
      answer: checkAdmin().catch(() => {
        if (admin === asked) admin = undefined;
        return false;
      }),
    };
    admin = asked;
  }
  return admin.answer;
}

const adminMetricsV2 = (days = 30, platform = 'all') =>
  procedure('morsk_admin_metrics_v2', { p_days: days, p_platform: platform });

export const MorskCloud: CloudClient = {
  configured,
  login,
  resendConfirmation,
  restore,
  logout,
  user,
  invitationPending,
  beginInvitation,
  finishInvitation,
  cancelInvitation,
  read,
  revision,
  write,
  saveSubscription,
  removeSubscription,
  ensurePushSubscription,
  settlePush,
  endPush,
  finishPush,
  scheduleTimerPush,
  cancelTimerPush,
  recordOpen,
  trackEvents,
  metricsConsent,
  setMetricsConsent,
  privacy,
  setPrivacy,
  exportPrivacy,
  deleteAccount,
  isAdmin,
  checkAdmin,
  adminMetricsV2,
};
