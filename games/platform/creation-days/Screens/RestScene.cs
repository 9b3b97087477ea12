namespace Kelmo.Games.ACriacao2;

/// <summary>The seventh day. Nothing is to be done, and soon the party comes.</summary>
static class RestScene
{
    const float SecondsOfRest = 3;

    static readonly AudioClip music = Sounds.Music("lullaby", new Dress(Shift: -2, Lead: "marimba"));

    public static void Build(Scene scene)
    {
        LastPicture.Build(scene);
        var sign = new SpokenSign();
        var rest = new SceneObject("Rest") { new BackgroundMusic(music) };
        rest.Add(new WhenShown(() =>
        {
            sign.Show(Texts.Get("day7.text"));
            rest.Later(SecondsOfRest, () => Scenes.Add("EndGame"));
        }));
        scene.Add(rest, new Canvas { new SceneObject("Text", at: (0, -78)) { sign }, new Prop(Ui.Ribbon(Texts.Get("day7"), Coral), at: Place.Top(46)) });
    }

    /// <summary>Lies over the rest: the arrow, or some patience, leads to the party.</summary>
    public static void LeadToParty(Scene scene) => scene.Add(new Canvas { new PartyAfter(seconds: 12, arrow: 1) });
}
