namespace Kelmo.Games.DodeViziVidudade1;

/// <summary>The pictures come in three groups, morning, afternoon and evening; each preview says which group it is, and shows the picture's number.</summary>
public sealed class CCB1_LevPrevController(params SearchPlace[] places) : SearchStory(places)
{
    static readonly string[] groups = ["morning", "afternoon", "evening"];

    protected override string PreviewText(int level, SearchPlace place) => Texts.Get($"preview.{groups[Math.Min((level - 1) / 3, groups.Length - 1)]}");

    protected override IEnumerable<SceneObject> Signs(int level) => [new Prop(Ui.Badge($"{level}"), at: (-340, 92), scale: 1.4f)];

    protected override SearchGame NewGame(int level, Label clock, SearchPicture picture, SearchBar bar) =>
        new CCB1_GameController { m_level = level, m_clockText = clock, m_picture = picture, m_collect = bar };
}

/// <summary>Testers can also lose here.</summary>
public sealed class CCB1_GameController : SearchGame
{
    protected override void OnFrame()
    {
        if (TestKeys.Pressed(Key.Q)) m_time = m_clockTime;
        base.OnFrame();
    }
}
