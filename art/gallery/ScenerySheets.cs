namespace Art.Gallery;

static class ScenerySheets
{
    static readonly Sheet scenery = new("scenery", 400, 225, columns: 5) { OneByOne = true, Background = Linen };

    static readonly Screen meadow = Walk("panorama-meadow", Vistas.Meadow), desert = Walk("panorama-desert", Vistas.Desert), forest = Walk("panorama-forest", Vistas.Forest),
        town = Walk("panorama-town", Vistas.Town), night = Walk("panorama-night", Vistas.Night), sea = Walk("panorama-sea", Vistas.Sea),
        underWater = Walk("panorama-under-water", Vistas.UnderWater), clouds = Walk("panorama-clouds", Vistas.Clouds), fishBelly = Walk("panorama-fish-belly", Vistas.FishBelly);

    static ScenerySheets()
    {
        scenery.Add(typeof(Scenery));
    }

    /// <summary>What is seen after a long way, where every layer has begun again.</summary>
    static Screen Walk(string name, Vista vista) => new(name, scene =>
    {
        scene.Add(new Panorama(vista));
        Camera.Position = new(2900, 0);
    });
}
