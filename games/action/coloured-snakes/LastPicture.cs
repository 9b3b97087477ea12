namespace Kelmo.Games.SnakeHit;

/// <summary>
/// The snakes crawl off as one long knot. In Eden Adam and Eve have got warm clothes from God; on Malta Paul sits unhurt by the fire.
/// Or snakes that nobody had called are dizzy.
/// </summary>
static class LastPicture
{
    const float SecondsUntilParty = 14;

    /// <summary>Of the ferns and rocks: else its tail seems to be missing.</summary>
    const int InFront = 960;

    static readonly TextStyle saying = Ui.Title(44) with { Width = 1040, Lines = 2 };

    public static void Build(Scene scene)
    {
        Ground ground = Ground.Now;
        IReadOnlyList<SignedColour> links = Journey.Now.Found;
        if (links.Count == 0) links = [.. SignedColour.All.Take(7), .. SignedColour.All.Take(7)];
        scene.Add(Ground.IsMalta ? ground.Behind(fire: (0, -190, 2.2f)) : [new Prop(Lands.WholeTree)]);
        scene.Add(Ground.IsMalta
            ? [
                new Person(Cast.Paul with { Mood = Mood.Laugh }, at: (-350, -215), scale: 1.6f, Gesture.Cheer),
                new Person(Cast.Islander with { Mood = Mood.Surprised }, at: (350, -215), scale: 1.5f),
            ]
            : [
                new SceneObject("Light", at: (0, -240), scale: 1.1f) { new Beam() },
                new Person(Cast.Adam with { Cloth = Clay, Pattern = Pattern.Fur, ShortSleeves = false, Wrap = Chestnut, Mood = Mood.Laugh },
                    at: (-160, -262), scale: 1.42f, Gesture.Welcome),
                new Person(Cast.Eve with { Cloth = Sand, Pattern = Pattern.Fur, ShortSleeves = false, Mood = Mood.Laugh },
                    at: (160, -262), scale: 1.42f, Gesture.Cheer),
            ]);
        scene.Add(new RainbowSnake(links, at: (-385, -292), order: InFront, scale: 1.15f) { Speed = 16 });
        scene.Add(ground.InFront());
    }

    public static void WithWords(Scene scene)
    {
        Build(scene);
        string words = Texts.Get("end");
        scene.Add(
            new SceneObject("Voice") { new SpokenText(words) { Delay = 0.8f }, new PlayAtStart(Sounds.Effect("party")), new BackgroundMusic(Ground.Now.Tune) },
            new Canvas
            {
                new SceneObject("Words", at: Place.Top(84)) { new Label(Ui.InEvenLines(words, saying), saying) },
                new PartyAfter(SecondsUntilParty, arrow: 4),
            });
    }

    /// <summary>Tells how many were found, and why that was all.</summary>
    public static EndPanel Lost(IReadOnlyList<SignedColour> colours, SignedColour wanted)
    {
        SignedColour[] others = [.. colours.Where(colour => colour != wanted)];
        Ground ground = Ground.Now;
        string text = string.Format(Texts.Get("lost.text"), Dravon.Mekto.MinigameSaveManager.GetValue("snakeHits"));
        return new EndPanel(Texts.Get("lost"), text, again: () => Scenes.Load("Game"), leave: () => Scenes.Load("Menu"), why: new Why(Why.Hearts,
            new Prop(ground.Land, at: (0, 40), scale: 0.6f),
            ground.With(others[0], (60, Why.Ground, 0.78f), Face.Dizzy), ground.With(others[^1], (205, Why.Ground, 0.78f), Face.Dizzy),
            new Prop(Ui.Wrong, at: (112, -70), scale: 1.1f), new Prop(Ui.Wrong, at: (257, -70), scale: 1.1f)))
        { Active = true };
    }
}
