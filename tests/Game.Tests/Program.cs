using Zorvel.Tests.Progress;

BusyPlayer.Run(args[0]);
