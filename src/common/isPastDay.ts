/** Whether a time lies before today. A form may have been open since that day was chosen. */
export const isPastDay = (time: number): boolean => time < new Date().setHours(0, 0, 0, 0);
