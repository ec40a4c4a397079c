import { LongForms } from '../LongForms'
import { type Page } from '../Page'

export const healthProfile: Page = {
  title: 'A health profile',
  samples: {
    'DynamicForm with very many questions': () => <LongForms />,
  },
}
