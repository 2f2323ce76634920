import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';

dayjs.extend(advancedFormat);

/** Formats a date like "Mar 1st, 2024", in English whatever the app's language. */
export const convertDate = (date: dayjs.ConfigType): string => dayjs(date).format('MMM Do, YYYY');
