namespace Brotevo;

/// <summary>A strip beside the pause: Kiro's level, what he has learned, and his stars.</summary>
static class ProgressPanel
{
    /// <summary>So much longer it is where a week has things of its own to gather.</summary>
    const float Own = 120;

    /// <summary>So much higher the panel lies during a question.</summary>
    const float Raised = 104;

    static readonly AudioClip rises = Sounds.Effect("level-up");

    public static SceneObject Make(bool hasStars)
    {
        Label level = new("", new TextStyle(24, Cocoa, Weight.Bold));
        Label experience = new("", new TextStyle(22, Milk, Weight.Bold) { Edge = 3, EdgeColour = Cocoa });
        ProgressBar knowledge = new(at: (hasStars ? -20 : 40, 0), width: 190, height: 34, colour: Meadow), stars = new(at: (182, 0), width: 130, height: 34);
        bool hasOwn = Scenes.Find<Harvest>() is { IsOwn: true };
        Vector2 above = new(-252, 302);
        var strip = new SceneObject("Level", at: above)
        {
            new SceneObject("Paper", at: (hasOwn ? Own / 2 : 0, 0))
            {
                new Image(Pen.Draw(pen => Wood.Box(pen, hasOwn ? 540 + Own : 540, 58, 29, Milk, 6, gleam: false))),
            },
            new SceneObject("Number", at: (-192, 0)) { level },
            knowledge,
            new SceneObject("Experience", at: knowledge.Position) { experience },
        };
        if (hasStars)
        {
            strip.Add(stars);
            strip.Add(new Prop(Ui.Star, at: (112, 2), scale: 0.6f));
        }
        if (hasOwn) strip.Add(Gathered(Scenes.Find<Harvest>()!));
        return new SceneObject("Progress")
        {
            new PanelLevelBehaviour
            {
                m_levelText = level,
                m_xpText = experience,
                m_xpFillImage = knowledge,
                m_starFillImage = stars,
                m_levelUp = rises,
                Strip = strip,
                Above = above,
                Below = new Vector2(hasOwn ? 22 - Own / 2 : 22, -316 - Raised),
                m_runningMode = [strip],
                m_quizMode = [strip],
            },
            strip,
        };
    }

    /// <summary>The week's own thing, and how many of all Kiro has. Each new one lets it jump.</summary>
    static SceneObject Gathered(Harvest harvest)
    {
        var number = new Label("", new TextStyle(26, Cocoa, Weight.Bold));
        var gathered = new SceneObject("Gathered", at: (300, 0))
        {
            new SceneObject("Look", at: (-24, 1)) { new Image(Ui.Centred(harvest.Look, 46)) },
            new SceneObject("Number", at: (30, 0)) { number },
        };
        int shown = 0;
        gathered.Add(new EachFrame(() =>
        {
            number.Text = $"{harvest.Found}/{harvest.All}";
            if (harvest.Found > shown) gathered.PunchScale(new Vector2(0.4f), 0.5f);
            shown = harvest.Found;
        }));
        return gathered;
    }
}
