namespace Kelmo.Games.SauloJesus2;

/// <summary>Straight Street at night. Each colour that lights up in the lantern falls on its houses, and stays there.</summary>
sealed class Street : SceneObject
{
    /// <summary>Beside the lantern, on both sides.</summary>
    static readonly Vector2[] spots =
    [
        new(-470, 40), new(250, 10), new(-590, 180), new(560, -40), new(-420, -140), new(190, -130), new(-600, -60), new(400, 40),
        new(-440, 240), new(470, -170), new(-530, -190), new(620, 90), new(-380, 160), new(330, 290), new(-590, -220), new(560, 320),
    ];

    static readonly Picture night = Scenery.VillageStreet.In(Daylight.Night);

    readonly SceneObject lights = new("Lights"), flash = new("Flash", at: (GameScene.Lantern, -30));
    int count;

    public Street() : base("Street")
    {
        Add(new Prop(night));
        Add(lights);
        Add(flash);
    }

    public void Shine(SignedColour colour)
    {
        var spot = new Prop(Pictures.Lights[colour], at: spots[count++ % spots.Length], scale: 0.2f);
        lights.Add(spot);
        spot.ScaleTo(1, 0.8f, Ease.OutBack);
        var all = new Prop(Pictures.Lights[colour], scale: 2);
        flash.Add(all);
        all.ScaleTo(5, 0.9f, Ease.OutQuad);
        all.FadeTo(0, 1.3f, Ease.InQuad).Then(all.Destroy);
    }

    /// <summary>As after a whole lantern.</summary>
    public Street InAllColours()
    {
        for (int i = 0; i < spots.Length; i++) lights.Add(new Prop(Pictures.Lights[Pictures.Colours[i % Pictures.Colours.Count]], at: spots[i]));
        return this;
    }
}
