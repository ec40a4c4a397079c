import type { LayoutNode } from '@zelto/platform/navigation'

// Stands in for the app's own roots until Login is there: this folder, its registration and its journey go together.

const tab = (id: string, text: string) => ({
  stack: {
    id,
    options: { bottomTab: { text, hardwareBack: 'previous' as const } },
    children: [
      { component: { id: `${id}/1`, name: 'TrialScreen', options: { topBar: { title: { text } } } } },
    ],
  },
})

export const trialRoot: { root: LayoutNode } = {
  root: {
    sideMenu: {
      left: { component: { id: 'menu', name: 'TrialScreen', options: { topBar: { visible: false } } } },
      center: { bottomTabs: { id: 'tabs', children: [tab('today', 'Today'), tab('history', 'History')] } },
      options: { sideMenu: { openGesture: 'edge' } },
    },
  },
}
