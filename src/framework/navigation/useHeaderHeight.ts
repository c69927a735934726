export { useHeaderHeight } from '@react-navigation/elements';
