Console.WriteLine("Zorvel");
