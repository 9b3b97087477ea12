namespace Art;

/// <summary>What one walks on, seen from above. Where two meet, the later one lies on the earlier one.</summary>
public enum Soil { Water, Mud, Sand, Earth, Stubble, Rock, Grass, Clouds, Planks, Marble }
