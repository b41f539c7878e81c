import type { ComponentType } from 'react';
import { DAILY_LOGIN_TEMPLATE } from '@/services/loyalty/useLoyaltyDailyLogin';
import type { CheckInProps } from './CheckInFrame';
import { LoyaltyBaseDailyLoginTemplate1 } from './templates/LoyaltyBaseDailyLoginTemplate1';
import { LoyaltyBaseDailyLoginTemplate2 } from './templates/LoyaltyBaseDailyLoginTemplate2';
import { LoyaltyBaseDailyLoginTemplate3 } from './templates/LoyaltyBaseDailyLoginTemplate3';
import { LoyaltyBaseDailyLoginTemplate4 } from './templates/LoyaltyBaseDailyLoginTemplate4';
import { LoyaltyBaseDailyLoginTemplateBasic } from './templates/LoyaltyBaseDailyLoginTemplateBasic';

const bodies = new Map<string, ComponentType<CheckInProps>>([
  [DAILY_LOGIN_TEMPLATE.TEMPLATE_1, LoyaltyBaseDailyLoginTemplate1],
  [DAILY_LOGIN_TEMPLATE.TEMPLATE_2, LoyaltyBaseDailyLoginTemplate2],
  [DAILY_LOGIN_TEMPLATE.TEMPLATE_3, LoyaltyBaseDailyLoginTemplate3],
  [DAILY_LOGIN_TEMPLATE.TEMPLATE_4, LoyaltyBaseDailyLoginTemplate4],
]);

/** The look that a template stands for. */
export const bodyOf = (template: string) =>
  bodies.get(template) ?? LoyaltyBaseDailyLoginTemplateBasic;
