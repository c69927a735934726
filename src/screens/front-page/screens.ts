// The front page itself has a chunk of its own: src/framework/navigation/screens.ts loads it.
export { GlenvoPromoScreen } from './GlenvoPromoScreen';
export { PromotedFeatureScreen } from './PromotedFeatureScreen';
