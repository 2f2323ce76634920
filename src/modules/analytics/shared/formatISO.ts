import dayjs from 'dayjs';

/** The date in the device's time zone: "2024-03-05". */
export const formatISO = (date: dayjs.ConfigType): string => dayjs(date).format('YYYY-MM-DD');
