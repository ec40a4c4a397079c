import { cardLook } from '@zelto/ui-kit/components/surface/Card'
import { Flex } from '@zelto/ui-kit/core/layout'
// Registers the icons by name, for those that a schema names.
import '@zelto/ui-kit/icons/iconComponents'
import { platformChecks } from '../platformChecks'
import { Actions } from './Actions'
import { FormHeader } from './FormHeader'
import { ApiErrors, FormErrors } from './notices'
import { Page } from './Page'
import { ProgressTracker } from './ProgressTracker'
import { Root, type RootProps } from './Root'

const { isWeb } = platformChecks

/** On a phone the form fills the page. On a website it isn't a `Card`, which would cut off a list of options at the form's end. */
const surface = isWeb ? cardLook : ({ backgroundColor: 'white' } as const)

/**
 * Shows a form that a server has written, one page at a time. To arrange its parts in another way, put `DynamicForm.Page`,
 * `DynamicForm.Actions` and so on into a `DynamicForm.Root`.
 */
export const DynamicForm = Object.assign(
  (props: Omit<RootProps, 'children'>) => (
    <Root {...props}>
      <Flex direction="column" gap={5}>
        {isWeb && (
          <Flex justify="center">
            <FormHeader textAlign="center" />
          </Flex>
        )}
        <Flex direction="column" gap={1.5} padding={2.5} {...surface}>
          <Page />
          <Flex direction="column" gap={1}>
            <ApiErrors />
            <FormErrors />
          </Flex>
          <ProgressTracker />
          <Actions />
        </Flex>
      </Flex>
    </Root>
  ),
  { Root, Heading: FormHeader, Page, ApiErrors, FormErrors, ProgressTracker, Actions },
)
