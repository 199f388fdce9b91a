type Locale = 'en' | 'fi' | 'vi';

const tables: Record<Locale, Record<string, string>> = {
  en: {},
  fi: {},
  vi: {
    'global.name': 'Nguyễn Văn An',
    'components.audit_nso_item.rating': 'Chấm điểm',
  },
};

const defaultLocale: Locale = 'vi';

export const AppTranslations = {
  locale: defaultLocale,
  t: (path: string) => tables[AppTranslations.locale][path] ?? tables[defaultLocale][path] ?? path,
};
