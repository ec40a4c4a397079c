/** The `planDefinitionName` of the care plan for reversing diabetes. All other plans are for managing it. */
export const REVERSAL_PLAN = 'reversal'
