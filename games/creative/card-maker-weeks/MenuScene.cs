namespace Kelmo.Games.DarevodOviz;

/// <summary>The workshop: through its window one sees where the week's story happens.</summary>
static class MenuScene
{
    static readonly SoundManager.SOUND[] sounds =
    [
        new("theme", Sounds.Music("happy-walk", new Dress(Shift: 4, Pace: 0.9, Lead: "kalimba"))), new("click", Sounds.Effect("tap")),
        new("selecionar", Sounds.Effect("pop")), new("colorir", Sounds.Effect("drip")),
        new("estampar", Sounds.Effect("fits")), new("apagar", Sounds.Effect("whoosh")),
    ];

    public static void Build(Scene scene)
    {
        var menu = new DarevodOvizMenu();
        scene.Add(
            new SceneObject("Sounds")
            {
                new AudioSource(), new SoundManager { sounds = sounds, persist = true },
                Enumerable.Range(0, 4).Select(_ => new SceneObject("Channel") { new AudioSource { Loop = false } }),
            },
            Workshop.Room(),
            new Person(StoryLook.Now.People[0], at: (410, -250), scale: 1.7f, Gesture.Wave),
            new Prop(Indoors.Counter(Honey)),
            new Prop(Pictures.Press, at: (-360, -100), scale: 1.1f),
            new SceneObject("Printed card") { new Printing([.. ThemeBook.Now.Drawings.Select(drawing => Ui.Framed(drawing.Coloured, 280, 184))]) },
            new SceneObject("Menu") { menu },
            new StartMenu(menu.OnPlayClick, menu.OnQuitClick));
    }
}

/// <summary>One card after the other comes out of the press.</summary>
sealed class Printing(Picture[] cards) : Component
{
    const float Small = 0.4f;

    static readonly Vector2 press = new(-360, -150), desk = new(40, -226);

    readonly Image shown = new(cards[0]);

    protected override void OnCreated()
    {
        Object.Add(new SceneObject("Card") { shown, new Sway(1.5f, 3) });
        Object.Position = desk;
    }

    protected override void OnFirstFrame() => Run(Print());

    IEnumerator<Wait> Print()
    {
        for (int next = 1; ; next = (next + 1) % cards.Length)
        {
            yield return Wait.Seconds(3);
            yield return Object.ScaleTo(0, 0.25f, Ease.InQuad);
            (shown.Picture, Object.Position) = (cards[next], press);
            yield return Object.ScaleTo(Small, 0.4f, Ease.OutQuad);
            Object.ScaleTo(1, 0.9f, Ease.OutQuad);
            yield return Object.SlideTo(desk, 0.9f, Ease.OutQuad);
        }
    }
}

/// <summary>Leads to the week's card.</summary>
public sealed class DarevodOvizMenu : Component
{
    bool m_loading;

    /// <summary>A week without a card leaves the way open for another try.</summary>
    public void OnPlayClick()
    {
        string card = $"FK_{(int)AppController.SELECTED_WEEK}";
        if (m_loading || !Scenes.Has(card)) return;
        m_loading = true;
        SoundManager.PlaySound("click");
        Scenes.Load(card);
    }

    public void OnQuitClick()
    {
        SoundManager.PlaySound("click");
        WayOut.ToShelf();
    }

    protected override void OnFirstFrame() => SoundManager.PlayTheme("theme");
}
