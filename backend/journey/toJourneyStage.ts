import { samplePicture } from '../server/pictures'
import type { StageContent } from './content'

/** Converts a stage to the form of the API. `site` is the address of this website. */
export const toJourneyStage = (
  site: string,
  { slug, title, description, timeline, series }: StageContent,
) => ({
  id: slug,
  slug,
  title,
  description,
  timelineDescription: timeline,
  isActive: true,
  iconImageUrl: `https://content.example.com/stages/${slug}.svg`,
  series: series.map(({ id, icon, picture, actions, ...texts }) => ({
    ...texts,
    id,
    slug: id,
    isActive: true,
    typeOfIcon: icon,
    imageUrl: picture && site + samplePicture(picture),
    actions: actions.map(({ minutes, what, link, label, canReview, reviewLabel, ...action }) => ({
      ...action,
      slug: action.id,
      isActive: true,
      minutesToComplete: minutes,
      whatDetails: what,
      ctaLink: link,
      ctaLabel: label,
      enableRereview: canReview,
      rereviewLabel: reviewLabel,
    })),
  })),
})
