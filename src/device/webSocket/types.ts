export type Handshake = {protocols?: string[]; headers?: Record<string, string>};

export type CreateWebSocket = (url: string, handshake: Handshake) => WebSocket;
