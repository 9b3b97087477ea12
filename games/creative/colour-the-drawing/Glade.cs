namespace Kelmo.Games.ColourTheDrawing;

/// <summary>Between two large wet leaves one looks out on the week's land, over which the rain has just gone.</summary>
static class Glade
{
    public const float Top = 360;

    /// <summary>On the leaf in front.</summary>
    public const float Ground = -296;

    /// <summary>So high are the animals of the week's story, which look on from afar.</summary>
    const float Guest = 100;

    public static readonly AudioClip Music = Sounds.Music("calm-lake", new Dress(Shift: 0, Pace: 1.1, Lead: "vibes"));

    /// <summary>Each level has its own light.</summary>
    static readonly Daylight[] hours = [Daylight.Noon, Daylight.Dawn, Daylight.Evening];

    public static Picture Land(int level) => StoryLook.Now.LandAt(hours[level]);

    public static SceneObject View(Image land) => new("View")
    {
        new SceneObject("Land") { land },
        new Prop(Pictures.Rainbow, at: (60, -90)),
        StoryLook.Now.Animals.Take(2).Select((animal, i) => new SceneObject("Guest", at: (i == 0 ? -400 : 560, -150 - i * 30), scale: Guest / animal.Standing.Bounds.Height) { new AnimalView(animal) { FacesLeft = i == 1 } }),
    };

    public static SceneObject Roof() => new Prop(Pictures.Roof, at: (0, Top), name: "Roof");

    public static SceneObject Floor() => new("Floor") { new Prop(Pictures.Floor, at: (0, -Top)), new Foreground(Front.Ferns, Corner.Right, size: 0.34f) };
}
