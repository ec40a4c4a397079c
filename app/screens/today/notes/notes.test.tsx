import { act, fireEvent, screen } from '@testing-library/react-native'
import { NavigationRouter } from '../../../navigation/router'
import { selectAlerts } from '../../../store/slices/alerts'
import { renderScreen } from '../../../testing/renderScreen'
