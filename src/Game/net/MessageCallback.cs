/*
 * Takes a reply, whether passed along with a request or registered in MessageHandlers.
 */
namespace VELKNet;

public delegate void MessageCallback(ReceiveMessage message);
