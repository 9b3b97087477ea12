namespace Kelmo.Games.Marnova;

/// <summary>
/// The exercise book that tells which subject comes next: its big thing, and its name. Then it flies to its place on the desk,
/// where the thing stands during the lesson.
/// </summary>
sealed class CategoryBehaviour : SceneObject
{
    const float Flies = 0.45f, Small = 0.4f;

    readonly SceneObject onDesk, card, dimmed = new("Dimmed") { Ui.Dimmed(0.5f) };
    readonly Image picture = new();
    readonly Label m_categoryLabel = new("", Ui.Title(72) with { Width = 1000, Lines = 1 });

    /// <param name="onDesk">The thing on the desk.</param>
    public CategoryBehaviour(SceneObject onDesk) : base("Category", active: false)
    {
        this.onDesk = onDesk;
        card = new("Card")
        {
            new PopIn(),
            new Prop(Pictures.Card),
            new SceneObject("Thing", at: (22, -52)) { new SceneObject("Rocks", scale: 0.98f) { new Sway(7, 1.2f), picture } },
            new SceneObject("Name", at: (0, -196)) { m_categoryLabel },
        };
        Add([dimmed, card]);
    }

    public void Show(Question question)
    {
        picture.Picture = Pictures.Subject(question.About);
        m_categoryLabel.Text = Category.GetCorrectName(Category.Of(question)).ToUpperInvariant();
        (card.Position, card.Scale) = (Vector2.Zero, Vector2.One);
        onDesk.Active = false;
        Active = dimmed.Active = true;
    }

    public void Close()
    {
        dimmed.Active = false;
        card.ScaleTo(Small, Flies, Ease.OutQuad);
        card.MoveTo(onDesk.Position + new Vector2(0, 80), Flies, Ease.InOutQuad).Then(Land);
    }

    void Land()
    {
        Active = false;
        onDesk.Active = true;
        onDesk.PunchScale(new Vector2(0.15f), 0.4f);
    }
}
