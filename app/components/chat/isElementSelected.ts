/** Whether the element with this index was chosen. Undefined until one is. */
export const isElementSelected = (record: { selectedIndex?: number } | undefined, index?: number) =>
  record && 'selectedIndex' in record ? record.selectedIndex === index : undefined
