namespace Zorvel.Ui.Toolbar;

/// <summary>Switches the page of the home screen.</summary>
public interface IToolbarService
{
    Task GoPage(PageId id);
}
