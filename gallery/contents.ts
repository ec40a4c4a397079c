import { type Page, type Sample } from './Page'
import { pages } from './pages'
import { type Component, components, componentsOn } from './sources'

/** Some components with their samples. */
export interface Section extends Pick<Page, 'largestFont'> {
  id: string
  components: Component[]
  samples: [label: string, Sample][]
}

/** The label of a sample names the components that are shown from here on. */
const sectionsOf = (key: string, { samples, largestFont }: Page) => {
  const known = componentsOn(key)
  const sections: Section[] = []
  for (const sample of Object.entries(samples)) {
    const words = sample[0].split(/\W+/)
    const named = known.filter(({ name }) => words.includes(name))
    const last = sections.at(-1)
    if (last && named.every(component => last.components.includes(component))) last.samples.push(sample)
    else sections.push({ id: key + sample[0], components: named, samples: [sample], largestFont })
  }
  return sections
}

const chapters = Object.entries(pages).map(([key, page]) => ({
  key,
  title: page.title,
  sections: sectionsOf(key, page),
}))
const shown = chapters.flatMap(({ sections }) => sections.flatMap(section => section.components))
const rest = components.filter(component => !shown.includes(component))

/** The pages of the gallery, the last one for components that have no samples yet. */
export const contents = [
  ...chapters,
  {
    key: 'others',
    title: 'Without samples',
    sections: rest.map((component): Section => ({
      id: component.path + component.name,
      components: [component],
      samples: [],
    })),
  },
]
