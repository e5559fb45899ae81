Console.WriteLine("Tallowmark");
