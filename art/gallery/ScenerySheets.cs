namespace Art.Gallery;

static class ScenerySheets
{
    static readonly Sheet scenery = new("scenery", 400, 225, columns: 4) { OneByOne = true, Background = Linen };

    static ScenerySheets()
    {
        scenery.Add(typeof(Scenery));
    }
}
