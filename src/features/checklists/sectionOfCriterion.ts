interface Criterion {
  readonly storeQualityControlCategory?: { readonly name: string } | null;
}

/** The section of a checklist that a criterion stands in, while it runs and afterwards. */
export const sectionOfCriterion = (criterion: Criterion | null | undefined) =>
  criterion?.storeQualityControlCategory?.name ?? 'Tuỳ Chọn';
