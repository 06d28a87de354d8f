import { subMonths } from 'date-fns';
import { startOfMonth } from '#renderer/kit/start-date.ts';

/** A new organization collects from the month before last on unless its founder says otherwise. */
export const defaultOrgStartDate = (): Date => startOfMonth(subMonths(new Date(), 2));

/** Nothing is collected from the future. */
export const maxOrgStartDate = (): Date => startOfMonth(new Date());
