import { Box, Flex } from '@zelto/ui-kit/core/layout'
// Without it `Icon` wouldn't find the icons that schemas name.
import '@zelto/ui-kit/icons/iconComponents'
import { platformChecks } from '../platformChecks'
import { Actions } from './Actions'
import { FormHeader } from './FormHeader'
import { ApiErrors, FormErrors } from './notices'
import { Page } from './Page'
import { ProgressTracker } from './ProgressTracker'
import { Root, type RootProps } from './Root'

const { isWeb } = platformChecks

/** A form that a server has written, one page at a time. Its parts can also be arranged in another way inside a `Root`. */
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
