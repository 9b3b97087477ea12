namespace Kelmo.Games.JardimDeSalomao;

/// <summary>A window over the whole garden, or its drawing, that shows a section of it.</summary>
sealed class Closeup : SceneObject
{
    public Closeup(string name) : base(name)
    {
        const float Wide = SS1_DrawInfos.Side * Pictures.Bed;
        Add(new Clip(Wide, Wide, radius: 12));
        Add(Land);
    }

    /// <summary>Holds the beds, with the middle of the garden at 0.</summary>
    public SceneObject Land { get; } = new("Land");

    public void Show(Section section) => (Land.Scale, Land.Position) = (new Vector2(section.Scale), section.Offset);
}
