import { ActivityIndicator } from 'react-native'
import { AnimatedCounter } from '@/components/stepper/AnimatedCounter'
import { ATCExpandedView } from './ATCExpandedView'
import { StepperFrame } from '@/components/stepper/StepperFrame'

/** Runs what a first tap on "Add" needs. A module otherwise runs when it is first used, and holds up that tap. */
export const runStepperModules = () => [ATCExpandedView, StepperFrame, AnimatedCounter, ActivityIndicator]
