import './plan.css';
import { redraw } from '../../../kit/redraw';
import { app } from '../../../modules/app';
import type { Screen } from '../../../modules/feature';
import { fixedPlan } from './fixed-plan';
import { invitation, personalPlan } from './personal-plan';

export const plan: Screen = {
  title: 'Je schema',
  back: ['tasks', 'Terug naar Trainen', 'Back to Training'],
  draw(section) {
    const { coaching } = app.logbook();
    redraw(section, coaching?.complete ? personalPlan(coaching) : fixedPlan(invitation()));
  },
};
