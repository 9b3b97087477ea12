namespace Kelmo.Games.Marnova;

/// <summary>The card that tells which subject comes next: its big thing, and its name.</summary>
sealed class CategoryBehaviour : SceneObject
{
    readonly Image picture = new();
    readonly Label m_categoryLabel = new("", Ui.Title(72) with { Width = 1000, Lines = 1 });

    public CategoryBehaviour() : base("Category", active: false)
    {
        Add(Ui.Dimmed(0.5f));
        Add(new SceneObject("Card") { new PopIn(), new Prop(Pictures.Card), new SceneObject("Thing", at: (22, -52)) { new SceneObject("Rocks", scale: 0.98f) { new Sway(7, 1.2f), picture } }, new SceneObject("Name", at: (0, -196)) { m_categoryLabel } });
    }

    public void Show(Question question)
    {
        picture.Picture = Pictures.Subject(question.About);
        m_categoryLabel.Text = Category.GetCorrectName(Category.Of(question)).ToUpperInvariant();
        Active = true;
    }
}
