namespace Art;

public enum Mood { Happy, Laugh, Calm, Sad, Surprised, Angry, Sly, Asleep }

public enum Hair { None, Short, Curly, Long, Wild, Fringe, Bob, Bun, Braids, Locks }

public enum Beard { None, Short, Full, Long, Moustache }

/// <summary>What is worn on the head.</summary>
public enum Head { None, Cloth, Striped, Veil, Helmet, Plumed, Crown, Cap, Band, Turban, Goggles, StrawHat, Mitre, Wreath, Hood }

public enum Wear { Robe, Tunic, Armour, Coat, Swaddled }

public enum Pattern { None, Rainbow, Stripes, Bands, Patches, Leaves, Flowers, Fur }

/// <summary>How a person is drawn at one moment of a gesture.</summary>
public enum Look { Open, Blink, Talk }
