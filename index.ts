import { registerRootComponent } from 'expo';
import { Index } from './app/registry/Index';

registerRootComponent(Index);
