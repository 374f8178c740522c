/** For a remote's screen: it was opened from settings, so it may be renamed and deleted there. */
export const FROM_SETTINGS = 2;
