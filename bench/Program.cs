using Tallowmark.Bench;

// Prints figures; dotnet run --project bench -c Release
PhysicsBench.Run();
