/** The app's own glyphs on a 24 by 24 grid, drawn as rounded lines to go with the typeface. */
export const lineGlyphs = {
  'arrow-left': 'M15 5l-7 7 7 7',
  'arrow-right': 'M9 5l7 7-7 7',
  'arrow-down': 'M5 9l7 7 7-7',
  previous_double: 'M11.5 6l-6 6 6 6M18.5 6l-6 6 6 6',
  next_double: 'M12.5 6l6 6-6 6M5.5 6l6 6-6 6',
  yes: 'M4.5 12.5l5 5L19.5 7',
  no: 'M6 6l12 12M18 6L6 18',
  camera:
    'M8 7l1.3-2.2A1.6 1.6 0 0 1 10.7 4h2.6a1.6 1.6 0 0 1 1.4.8L16 7h3a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2zM12 9.7a3.4 3.4 0 1 0 0 6.8 3.4 3.4 0 0 0 0-6.8z',
  place:
    'M12 21.5s-7-6-7-11.7a7 7 0 0 1 14 0c0 5.7-7 11.7-7 11.7zM12 7.3a2.5 2.5 0 1 0 0 5 2.5 2.5 0 0 0 0-5z',
  time: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM12 7.5V12l3 2',
  calendar: 'M5 5h14a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2zM3 10h18M8 3v4M16 3v4',
  download: 'M12 3.5V15M7 10.5l5 5 5-5M4 20h16',
  'business-man':
    'M12 3a4 4 0 1 0 0 8 4 4 0 0 0 0-8zM4 21v-1.5a5 5 0 0 1 5-5h6a5 5 0 0 1 5 5V21M12 14.5l-1.3 4L12 21l1.3-2.5z',
  phone:
    'M6.3 3.5h2.2a1 1 0 0 1 .95.7l1 3a1 1 0 0 1-.3 1.05L8.6 9.7a12.5 12.5 0 0 0 5.7 5.7l1.45-1.55a1 1 0 0 1 1.05-.3l3 1a1 1 0 0 1 .7.95v2.2a2.8 2.8 0 0 1-3 2.8A15.2 15.2 0 0 1 3.5 6.5a2.8 2.8 0 0 1 2.8-3z',
  'books-three': 'M3.5 4h4v16h-4zM7.5 6.5h4V20h-4zM13 6.6l3.6-1 3.9 13.6-3.6 1z',
  'checkbox-checked':
    'M6 3.5h12A2.5 2.5 0 0 1 20.5 6v12a2.5 2.5 0 0 1-2.5 2.5H6A2.5 2.5 0 0 1 3.5 18V6A2.5 2.5 0 0 1 6 3.5zM7.5 12.3l3.2 3.2 5.8-6.5',
  'checkbox-unchecked':
    'M6 3.5h12A2.5 2.5 0 0 1 20.5 6v12a2.5 2.5 0 0 1-2.5 2.5H6A2.5 2.5 0 0 1 3.5 18V6A2.5 2.5 0 0 1 6 3.5z',
  'table-plus':
    'M12 20H5a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v6M3 9.5h18M9.5 9.5V20M18 15.5v6M15 18.5h6',
  'progress-clock':
    'M12 3a9 9 0 0 1 0 18M8.6 3.7h.01M5.2 6.1h.01M3.3 9.9h.01M3.3 14.1h.01M5.2 17.9h.01M8.6 20.3h.01M12 7.5V12l3 2',
} as const;

export const solidGlyphs = {
  'more-vertical':
    'M12 3.5a2 2 0 1 0 0 4 2 2 0 0 0 0-4zM12 10a2 2 0 1 0 0 4 2 2 0 0 0 0-4zM12 16.5a2 2 0 1 0 0 4 2 2 0 0 0 0-4z',
  star: 'M12 3.2l2.6 5.5 6 .8-4.4 4.2 1.1 6-5.3-2.9-5.3 2.9 1.1-6L3.4 9.5l6-.8z',
} as const;

export type MyIconName = keyof typeof lineGlyphs | keyof typeof solidGlyphs;
