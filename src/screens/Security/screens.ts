export { GlenvoOnboardingScreen } from './onboarding/GlenvoOnboardingScreen';
