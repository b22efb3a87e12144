import {useEffect, useEffectEvent, useState} from 'react';

import {requestMicrophonePermission} from '@/device/microphone';
import {useWaveform} from '@/screens/assistant/voice/WaveformProvider';
import {useAppDispatch, useReadState} from '@/store/hooks';

export {};
