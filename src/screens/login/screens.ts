export { BackendSelector } from './BackendSelector';
export { IntroScreen as Intro } from './IntroScreen';
export { TestConfigInstallScreen } from './TestConfigInstallScreen';
