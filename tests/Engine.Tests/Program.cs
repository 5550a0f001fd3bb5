using Engine.Tests.Storage;

BusySaver.Run(args[0]);
