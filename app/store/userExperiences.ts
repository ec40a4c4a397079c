/** The paths of the back end's user experiences. */
export enum BaseUserExperiences {
  ZELTO = '/zelto',
  SELFSERVE = '/selfserve',
}

/** Their names in experiments. */
export enum UserExperiencesWithExperiments {
  ZELTO = 'zelto',
  SELFSERVE = 'selfserve',
}
