/** GET /api/v1/actions/templates?location=skills gives a list of them. */
export interface SkillTemplate {
  id: string
  title: string
  /** The lesson, usually a path of the website. */
  url: string
}
