import { advice, targets, validSplit } from './balance-core';
import { explanation, guidance, help } from './explain';
import { bars, dayLabel, dayTitle, ring, summary } from './overview';
import { week } from './week';

/** The balance of a day: guides, advice and explanation. Nothing here judges anybody. */
export const TavoNutritionBalance = {
  validSplit,
  targets,
  advice,
  guidance,
  bars,
  explanation,
  help,
  summary,
  week,
  ring,
  dayLabel,
  dayTitle,
};
