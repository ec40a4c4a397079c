import { Box, Flex } from '@zelto/ui-kit/core/layout'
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
        <Box backgroundColor="white" padding={2.5} borderRadius={isWeb ? 'D' : undefined}>
          <Flex direction="column" gap={1.5}>
            <Page />
            <Flex direction="column" gap={1}>
              <ApiErrors />
              <FormErrors />
            </Flex>
            <ProgressTracker />
            <Actions />
          </Flex>
        </Box>
      </Flex>
    </Root>
  ),
  { Root, Heading: FormHeader, Page, ApiErrors, FormErrors, ProgressTracker, Actions },
)
