import {makers} from '../makers';
import {report} from '../outside/report';
import type {LogCommerceEvent} from './types';

const standIn: LogCommerceEvent = async (name, properties) =>
  report('commerce', {type: 'event', name, properties});

export const logCommerceEvent = makers.firebase?.logCommerceEvent ?? standIn;
