namespace Kelmo.Games.TesouroCeu;

/// <summary>The chest is open: out of it shine the words to take home, between the three pictures.</summary>
static class ChestScene
{
    public static string Name => $"FinalClass_{(int)AppController.SELECTED_WEEK}";

    public static void Build(Scene scene)
    {
        Term words = ThemeBook.Now.Film.TakeHome;
        OpenRoom(scene);
        scene.Add(new SceneObject("Final")
        {
            new AudioSource(), new FinalSceneController { m_audioChest = words.Voice },
        }, Treasure(words.Now), new Canvas { TopRow.Home() });
    }

    /// <summary>The treasure room with the open chest, the pictures and those who are glad.</summary>
    public static void OpenRoom(Scene scene)
    {
        Week week = Week.Now;
        scene.Add(
            new Prop(Pictures.Hall.In(week.Light)),
            new SceneObject("Chest", at: (0, -175))
            {
                new Prop(Pictures.OpenLid), new Prop(Pictures.Light),
                week.Pictures.Select((story, i) => new SceneObject("Picture", at: ((i - 1) * 350, 186 - Math.Abs(i - 1) * 20), scale: 0.45f)
                {
                    new PopIn(0.3f + i * 0.25f), new Sway(1.5f, 3), new Image(Pictures.Framed(story.Whole)),
                }),
                new SceneObject("Stars", at: (0, 150)) { Particles.Sparkle(new(1000, 300), 18, Bursts.Star) },
                new Prop(Pictures.Gold, at: (0, 14)), new Prop(Pictures.Body),
            });
    }

    static SceneObject Treasure(string words) => new("Treasure", at: (0, 225))
    {
        new Label(words, Ui.Title(70) with { Width = 1120, Lines = 1 }), new PopIn(0.9f),
    };
}

/// <summary>Lets the chest open and its words be heard; then comes the party.</summary>
public sealed class FinalSceneController : Component
{
    const float AfterWords = 1.5f;

    public AudioClip m_chestOpen = Sounds.Effect("harp-up");
    public required AudioClip m_audioChest;
    public float m_timer, maxTime;

    AudioSource? m_audioSource;
    bool m_isChanging;

    protected override void OnFirstFrame()
    {
        m_audioSource = Object.Get<AudioSource>();
        m_audioSource.Clip = m_chestOpen;
        m_audioSource.Play();
        maxTime = m_audioChest.Seconds + AfterWords;
        m_audioChest.Play();
    }

    protected override void OnFrame()
    {
        m_timer += Time.Delta;
        if (m_isChanging || m_timer < maxTime) return;
        m_isChanging = true;
        CongratulationsController.Show("GameSelection");
    }
}
