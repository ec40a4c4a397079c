/** The views of the lab data entry. */
export const LabDataExperienceType = { Create: 'create', Edit: 'edit', Index: 'index' } as const

export type LabDataView = (typeof LabDataExperienceType)[keyof typeof LabDataExperienceType]
