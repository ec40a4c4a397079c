/** The views of `PatientLabDataEntry`: the form for a new report, the form for a stored one, and the list of reports. */
export const LabDataExperienceType = { Create: 'create', Edit: 'edit', Index: 'index' } as const

export type LabDataView = (typeof LabDataExperienceType)[keyof typeof LabDataExperienceType]
