namespace Art;

/// <summary>Where a piece of wall or fence goes on in the next cell.</summary>
[Flags]
public enum Sides { None = 0, Up = 1, Right = 2, Down = 4, Left = 8 }
