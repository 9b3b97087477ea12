namespace Kelmo.Games.ColourTheDrawing;

/// <summary>Between two large wet leaves one looks out on the week's land, over which the rain has just gone.</summary>
static class Glade
{
    public const float Top = 360;

    /// <summary>On the leaf in front.</summary>
    public const float Ground = -296;

    /// <summary>So high are the animals of the week's story, which look on from afar.</summary>
    const float Guest = 138;

    public static readonly AudioClip Music = Sounds.Music("calm-lake", new Dress(Shift: 0, Pace: 1.1, Lead: "vibes"));

    static Picture AtDawn => StoryLook.Now.LandAt(Daylight.Dawn);

    /// <summary>What comes in later levels, painted while the child plays the first one.</summary>
    public static SceneObject Later()
    {
        var later = new SceneObject("Later", active: false) { new Prop(AtDawn), Pictures.Drops.Values.Select(drop => new Prop(drop)) };
        later.IsFarOff = true;
        return later;
    }

    /// <summary>The first level is at noon, the second at dawn, and in the third one looks out to the other side.</summary>
    public static void Show(Image land, int level)
    {
        land.Picture = level == 1 ? AtDawn : StoryLook.Now.LandAt(Daylight.Noon);
        land.Flip = level == 2;
    }

    /// <param name="guests">Two animals of the week's story look on.</param>
    public static SceneObject View(Image land, bool guests = true)
    {
        Show(land, 0);
        return new SceneObject("View")
        {
            new SceneObject("Land") { land },
            new Prop(Pictures.Rainbow, at: (60, -90)),
            StoryLook.Now.Animals.Take(guests ? 2 : 0).Select(LooksOn),
        };
    }

    public static SceneObject Roof() => new("Roof", at: (0, Top))
    {
        new Prop(Pictures.Roof),
        new SceneObject("Glitter", at: (0, -100)) { Particles.Sparkle(new Vector2(1240, 110), 4, Bursts.Star) },
    };

    public static SceneObject Floor() => new("Floor") { new Prop(Pictures.Floor, at: (0, -Top)), new Foreground(Front.Ferns, Corner.Right, size: 0.34f) };

    /// <param name="side">0 on the left, 1 on the right.</param>
    static SceneObject LooksOn(Animal animal, int side) => new("Guest", at: (side == 0 ? -400 : 572, -150 - side * 30), scale: Guest / animal.Standing.Bounds.Height)
    {
        new AnimalView(animal) { FacesLeft = side == 1 },
    };
}
